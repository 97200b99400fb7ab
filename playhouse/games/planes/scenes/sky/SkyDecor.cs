namespace Playhouse.Games.Planes;

/// <summary>Clouds, birds and others who fly by, and the stars.</summary>
internal static class SkyDecor
{
    /// <param name="things">Has all that hangs in the sky.</param>
    public static void Add(SceneObject root, SceneObject camera, SceneObject things)
    {
        var life = root.Add("Sky life");
        Space.Add(life, camera);
        SkyConstellations.Add(life, camera);
        CloudField.Add(life, camera);
        var guests = life.Add("Guests");
        Flyers.Add(guests, camera);
        Flocks.Add(guests, camera);
        Swarm.Add(guests, camera);
        guests.Add("Road stars", new StarRows { _camera = camera.Transform, _makeStar = RoadStar.Make });
        life.Add(new Farewell { _skies = [things, .. guests.Transform.Children.Select(static sky => sky.SceneObject)] });
    }
}
