using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Shows a child who rests beside a sling how to fly ahead with it: once for each that hasn't thrown it yet.</summary>
internal sealed class SlingHint : SeaHint<Transform>
{
    /// <summary>Units around the boat in which a sling is seen.</summary>
    private const float Reach = 9;

    // In pixels: the palm's crown is whole there, and clear of the corner's button.
    private const float FirstX = CornerTouchFilter.Pixels + 200;
    private const float LastX = Screen.Width - 200;

    private const float CarrySeconds = 1.4f;
    private const float DrawSeconds = 1;

    // Places seen from the sling.
    private static readonly Vector3 _drawnPalm = (-3.2f, -0.9f, 0);
    private static readonly Vector3 _pastCatapult = (3.6f, -0.9f, 0);
    private static readonly Vector3 _drawnCatapult = (0.6f, -0.9f, 0);

    private readonly List<Transform> _unknown = [];

    protected override void OnWake() => _newcomerPause = 5;

    protected override void OnStart() => ListenUntilDestroyed(StartButtonBoats.OnStartGame, FindAll);

    protected override Transform? Find(BoatDrag boat)
    {
        if (Shown != null)
            return Shown;
        foreach (var sling in _unknown)
            if (MathF.Abs(sling.Position.X - boat.Transform.Position.X) < Reach && IsInSight(sling))
                return sling;
        return null;
    }

    protected override void Show(Transform sling)
    {
        Forget(sling);
        var (into, drawn) = sling.Get<Catapult>() == null ? (sling.Position, _drawnPalm) : (sling.Position + _pastCatapult, _drawnCatapult);
        _hand.BeginGesture(BoatDrag.instance!.Transform).FadeIn().Down().Rest(0.3f).MoveTo(into, CarrySeconds).Rest(0.4f)
            .MoveTo(sling.Position + drawn, DrawSeconds).Rest(0.5f).Up().Rest(0.3f).FadeOut().Rest(0.6f).Repeat();
    }

    private static bool IsInSight(Transform sling) => Camera.Main?.ToScreen(sling.Position).X is > FirstX and < LastX;

    private void FindAll()
    {
        foreach (var palm in Scenes.FindAll<CatapultPalmController>(Search.All))
            Add(palm, palm._onThrow, static () => true);
        foreach (var catapult in Scenes.FindAll<Catapult>(Search.All))
            Add(catapult, catapult._onThrow, () => !catapult.directionFromLeftToRight);

        void Add(Component sling, SceneEvent onThrow, Func<bool> threwAhead)
        {
            _unknown.Add(sling.Transform);
            onThrow.Add(() =>
            {
                if (threwAhead())
                    Forget(sling.Transform);
            });
        }
    }

    private void Forget(Transform sling) => _unknown.Remove(sling);
}
