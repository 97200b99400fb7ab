using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>A boat of the harbour: chosen, it is made, kept, and brought into its garage.</summary>
public sealed class BoatListItem : Component
{
    /// <summary>The world to which the boat belongs.</summary>
    internal IslandType _islandType;
    internal Template boatTemplate = null!;
    internal ContentPositionSaver contentPositionSaver = null!;

    /// <summary>Raised as soon as the boat is chosen. Its garage opens a moment later.</summary>
    internal readonly SceneEvent _chosen = new();

    public void OnClick()
    {
        if (BoatData.instance is not { IsClick: false } holder || GlobalSceneManager.IsChangingScenes)
            return;
        holder.IsClick = true;
        _chosen.Raise();
        holder.SetVehicleInMemoryAddress(boatTemplate, _islandType);
        contentPositionSaver.SaveTransformContentsPosition(Transform);
    }
}
