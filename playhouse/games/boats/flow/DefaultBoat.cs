using Playhouse.Games.Vehicles;
using Playhouse.Shell;
using SceneTransition = Playhouse.Shell.SceneTransition;

namespace Playhouse.Games.Boats;

/// <summary>Creates a boat with its hero when a scene is opened directly, without a choice in the harbor.</summary>
internal sealed class DefaultBoat : Component
{
    private static readonly PerRun<(BoatModel Boat, IslandType World)?> _chosen = new();

    /// <summary>Chooses the boat and the port for the scene that opens next.</summary>
    /// <param name="port">The world whose port it is.</param>
    public static void Choose(string boat = "Sailboat", IslandType port = IslandType.BoatStandart) =>
        _chosen.Value = (BoatTemplates.All.Single(model => model.Name == boat), port);

    /// <summary>Where the next scene leads.</summary>
    public static Port Port => Ports.Of(_chosen.Value?.World ?? VehicleHolder.Current?.IslandType ?? IslandType.BoatStandart);

    protected override void OnWake()
    {
        if (_chosen.Value is var (model, world) && BoatData.instance is { CurrentBoatView: null } holder)
        {
            Bring(holder, model, world);
            GlobalSceneManager.Instance.AnySceneLoadCompleted.Add(TellOfLoad);
        }
        _chosen.Value = null;
    }

    /// <summary>A scene that is opened alone comes without a transition.</summary>
    private void TellOfLoad()
    {
        GlobalSceneManager.Instance.AnySceneLoadCompleted.Remove(TellOfLoad);
        SceneTransition.OnSceneLoadEnd(ConstantsBoat.GetScenePathByName(Scenes.Active.Name));
    }

    private static void Bring(BoatData holder, BoatModel model, IslandType world)
    {
        holder.IslandType = world;
        var boat = Templates.Find(model.Key)!.MakeWithArt(Scenes.Permanent.Root);
        var hero = Templates.Find(HeroTemplates.Of(world).Key)!.MakeWithArt(boat.Get<BoatDrag>()!.heroPosition.SceneObject);
        hero.Get<Hero>()!.SetOnBoatOrder(true);
        holder.Keep(boat);
    }
}
