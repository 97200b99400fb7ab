using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>What leads a child who is new in the hall: the raccoon's arrival, the game's name, and the hand.</summary>
internal static class HallHints
{
    // Over the hall's arrows, and below the corner.
    private const int BelowCorner = -5;

    public static void Add(SceneObject hall, Transform[] doors)
    {
        if (MSScenesManager.instance!.CurrentSceneName == SceneName.Splash)
            hall.AddNarrator("magic-school", (SpeechType.IntroductionStart, ["say-magic-school"]));
        hall.Add("Tutorial", new MenuTutorial
        {
            // From above, as the panel lies along the lower edge.
            _hand = hall.AddHand(angle: 90),
            _miniGameButtons = doors,
            // Wholly in the picture.
            _visibleAreaEdge = 6.5f,
            screenRadiousDiffertence = 6,
        });
        var blocker = hall.Add("Touch blocker", new Canvas { Order = BelowCorner });
        blocker.Add("Area", LayoutRect.Fill(), new PointerArea());
        var signals = new StartSceneSignalsDispatcher();
        hall.Add("Arrival", signals, new StartSceneAnimationController
        {
            _signals = signals,
            _effectObject = hall.Add("Stars of arrival", at: (0, -2), Shower()),
            _touchBlocker = blocker,
        });
    }

    private static ParticleEmitter Shower()
    {
        var stars = Core.Sparkle.Stars();
        (stars.PlayOnEnable, stars.Loops, stars.DeactivatesWhenDone) = (true, false, true);
        (stars.Burst, stars.Rate, stars.Duration, stars.MaxCount) = (30, 26, 1.6f, 120);
        (stars.Speed, stars.Life, stars.Size) = ((1, 4.5f), (0.9f, 1.7f), (0.8f, 1.9f));
        (stars.Shape, stars.Force, stars.Order) = (new RoundShape { Size = (2.4f, 3.4f) }, (0, -2.4f), Orders.Bursts);
        return stars;
    }
}
