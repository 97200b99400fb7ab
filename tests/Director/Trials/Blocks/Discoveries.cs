using Playhouse.Gameplay;
using Playhouse.Shell;
using Stage;

namespace Director.Trials.Blocks;

/// <summary>
/// Leads a child who rests to what it hasn't tried yet, along the meadow if need be. When all is found, there is a party.
/// </summary>
internal sealed class Discoveries : Hints<Transform>
{
    internal HintHand _hand = null!;
    internal Narrator _narrator = null!;
    internal Celebration _celebration = null!;
    internal ScrolledCamera _camera = null!;

    /// <summary>In pixels: what is nearer to a side of the picture counts as out of sight.</summary>
    private const float Margin = 60;

    private readonly List<(Transform Thing, Action<HandTarget> Gesture)> _left = [];
    private bool _hasFound;

    protected override bool KnowsStep => _hasFound;

    /// <param name="gesture">Shows what to do with it.</param>
    public void Offer(SceneObject thing, Action<HandTarget> gesture) => _left.Add((thing.Transform, gesture));

    /// <summary>That the meadow can be dragged is one more thing to find.</summary>
    public void OfferScrolling(SceneObject meadow)
    {
        // Away from the nearer end, where nothing more would come.
        Offer(meadow, _ => ShowWay(_camera.Transform.Position.X > 0 ? 1 : -1));
        meadow.Get<BeginDragProxy>()!._dragBegin.Add(_ => Find(meadow));
    }

    /// <summary>Only the first time counts.</summary>
    public void Find(SceneObject thing)
    {
        if (_left.RemoveAll(offer => offer.Thing == thing.Transform) == 0)
            return;
        _hasFound = true;
        _narrator.ReportSuccess();
        if (_left.Count == 0)
            _celebration.Begin();
    }

    protected override Transform? NextTarget()
    {
        if (_camera.IsPanning)
            return null;
        foreach (var (thing, _) in _left)
            if (IsSeen(thing))
                return thing;
        return _left.Count > 0 ? _left[0].Thing : null;
    }

    protected override void Show(Transform thing)
    {
        if (IsSeen(thing))
            _left.Find(offer => offer.Thing == thing).Gesture(thing);
        else
            ShowWay(PlaceOf(thing) < 0 ? 1 : -1);
    }

    protected override void Hide() => _hand.Hide();

    /// <param name="side">To which the meadow is dragged: 1 is the right.</param>
    private void ShowWay(float side) => _hand.Swipe(HandTarget.AtPixel((960, 930)), pixels: (side * 500, 0));

    private static bool IsSeen(Transform thing) => PlaceOf(thing) is > Margin and < Screen.Width - Margin;

    private static float PlaceOf(Transform thing) => Camera.Main!.ToScreen(thing.Position).X;
}
