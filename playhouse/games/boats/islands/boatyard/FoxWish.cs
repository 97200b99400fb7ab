using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Knows of which boat the fox dreams. He is glad of each part of it, and most of all of the whole boat.</summary>
public sealed class FoxWish : Component
{
    internal ConstuctorManager _manager = null!;
    internal SpeechBubble _bubble = null!;
    internal Animator _fox = null!;

    /// <summary>What the boats in his bubble are made of, in the order of its pictures.</summary>
    internal PartName[][] _boats = [];

    /// <summary>It is the boat of his dreams.</summary>
    internal readonly SceneEvent _onGranted = new();

    private static readonly NameId _glad = "Glad";

    private PartName[] Dream => _boats[Math.Max(0, Array.IndexOf(_bubble._pictures, _bubble.SelectedPicture))];

    protected override void OnWake()
    {
        _manager._onFixed.Add(Welcome);
        _manager._onFinish.Add(Judge);
    }

    internal bool Has(DragShipSide part) => Dream.Contains(part.partName);

    private void Welcome(DragShipSide part)
    {
        if (!Has(part))
            return;
        _fox.Set(_glad);
        SceneObject.BurstStars(part.Get<Collider>()!.WorldBounds.Center);
    }

    private void Judge()
    {
        var boat = _fox.SceneObject.GetAbove<FoxBoatMove>()!.SceneObject;
        var parts = boat.GetAllBelow<DragShipSide>(Search.All);
        SceneObject.BurstStars(boat.Transform.Position + (0, 1));
        _fox.Set(_glad);
        if (Dream.All(name => parts.Any(part => part.partName == name)))
            _onGranted.Raise();
    }
}
