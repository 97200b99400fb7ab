using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>The hand shows where the next part of a bridge goes.</summary>
internal sealed class BridgeHints : BuildingHints<BridgePart>
{
    internal CraneController _crane = null!;

    protected override void OnWake()
    {
        _crane._partAccepted.Add(() => ReportPart(isPlaced: true));
        _crane._bridgeCompleted.Add(ReportFinished);
    }

    /// <summary>A part that hangs before the child, and whose place is ready for it.</summary>
    protected override BridgePart? NextPart()
    {
        foreach (var part in _crane.MissingParts)
            if (part.IsHinged && part.PartTargetPlace.hasSupport && ((HandTarget)part.SceneObject).IsInSight)
                return part;
        return null;
    }

    protected override void ShowPart(BridgePart part) => _hand.Drag(part.SceneObject, part.PartTargetPlace.SceneObject);
}
