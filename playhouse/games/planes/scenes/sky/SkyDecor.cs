namespace Playhouse.Games.Planes;

/// <summary>Clouds, birds and others who fly by, and the stars.</summary>
internal static class SkyDecor
{
    /// <param name="things">Has all that hangs in the sky.</param>
    public static void AddTo(SceneObject root, SceneObject camera, SceneObject things)
    {
        var life = root.Add("Sky life");
        Space.AddTo(life, camera);
        SkyConstellations.AddTo(life, camera);
        CloudField.AddTo(life, camera);
        var guests = life.Add("Guests");
        Flyers.AddTo(guests, camera);
        Flocks.AddTo(guests, camera);
        Swarm.AddTo(guests, camera);
        guests.Add("Road stars", new StarRows { _camera = camera.Transform, _makeStar = RoadStar.Make });
        life.Add(new LandingSkyClearer { _skies = [things, .. guests.Transform.Children.Select(static sky => sky.SceneObject)] });
    }
}
