using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>A boat of the harbor: chosen, it is made, kept, and brought into its boathouse.</summary>
public sealed class BoatListItem : Component
{
    /// <summary>The world to which the boat belongs.</summary>
    internal IslandType _islandType;
    internal Template boatTemplate = null!;
    internal ContentPositionSaver contentPositionSaver = null!;

    /// <summary>Seconds from the tap until the boat is fetched, in which it is seen to answer.</summary>
    internal float _farewellTime;

    /// <summary>Raised as soon as the boat is chosen.</summary>
    internal readonly SceneEvent _chosen = new();

    public void OnClick()
    {
        if (BoatData.instance is not { IsClick: false } holder || GlobalSceneManager.IsChangingScenes)
            return;
        holder.IsClick = true;
        contentPositionSaver.SaveTransformContentsPosition(Transform);
        _chosen.Raise();
        if (_farewellTime > 0)
            Delay(Fetch, _farewellTime);
        else
            Fetch();
    }

    private void Fetch() => BoatData.instance?.SetVehicleInMemoryAddress(boatTemplate, _islandType);
}
