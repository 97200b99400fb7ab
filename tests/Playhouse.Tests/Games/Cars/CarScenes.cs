using Director;
using Playhouse.Games.Cars;
using Playhouse.Tests.Core;

namespace Playhouse.Tests.Games.Cars;

/// <summary>Empty scenes with the names of the cars' own.</summary>
internal static class CarScenes
{
    private static readonly string[] _names = ["OutDoorHD", "Garage_Standart", "Map", "City", "City_Xmas"];

    public static void Register()
    {
        foreach (var name in _names)
            Scenes.Register<EmptyScene>(name);
        // Switched off, it tells of a load only when it is asked to.
        Scenes.Active.Root.Add("Managers", new ScenesManager { Enabled = false }).MakePermanent();
    }

    /// <summary>All hear twice of the new scene, and must bear it.</summary>
    public static void ComeTo(this Driver driver, string scene)
    {
        Scenes.Load(scene);
        driver.PlayUntil(() => Scenes.Active.Name == scene);
        driver.Frame();
        ScenesManager.instance!.ExecuteOnSceneLoadedAction();
        ScenesManager.instance.ExecuteOnSceneLoadedAction();
    }
}
