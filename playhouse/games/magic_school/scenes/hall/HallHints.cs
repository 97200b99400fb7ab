using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>What leads a child who is new in the hall: the raccoon's arrival, the game's name, and the hand.</summary>
internal static class HallHints
{
    // Over the hall's arrows, and below the corner.
    private const int BelowCorner = -5;

    public static void AddTo(SceneObject hall, Transform[] doors)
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
        stars.PlayOnEnable = true;
        stars.Loops = false;
        stars.DeactivatesWhenDone = true;
        stars.Burst = 30;
        stars.Rate = 26;
        stars.Duration = 1.6f;
        stars.MaxCount = 120;
        stars.Speed = (1, 4.5f);
        stars.Life = (0.9f, 1.7f);
        stars.Size = (0.8f, 1.9f);
        stars.Shape = new RoundShape { Size = (2.4f, 3.4f) };
        stars.Force = (0, -2.4f);
        stars.Order = SortingOrders.Bursts;
        return stars;
    }
}
