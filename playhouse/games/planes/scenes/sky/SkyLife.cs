namespace Playhouse.Games.Planes;

/// <summary>Clouds, birds and others who fly by, and the stars.</summary>
internal static class SkyLife
{
    public static void Add(SceneObject root, SceneObject camera)
    {
        var life = root.Add("Sky life");
        Space.Add(life, camera);
        CloudField.Add(life, camera);
        Flyers.Add(life, camera);
        Flocks.Add(life, camera);
        Swarm.Add(life, camera);
        life.Add("Road stars", new StarRows { _camera = camera.Transform, _makeStar = RoadStar.Make });
    }
}
