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
            _hand = hall.AddHand(),
            _miniGameButtons = doors,
            // Wholly in the picture.
            _visibleAreaEdge = 6.5f,
            screenRadiousDiffertence = 6,
        });
        hall.Add("Arrival", new StartSceneAnimationController
        {
            _effectObject = hall.Add("Stars of arrival", at: (0, -2), Shower()),
            _touchBlocker = hall.Add("Touch blocker", new Canvas { Order = BelowCorner }),
        });
        hall.Child("Touch blocker")!.Add("Area", LayoutRect.Fill(), new PointerArea());
    }

    private static ParticleEmitter Shower()
    {
        var stars = Core.Sparkle.Stars();
        (stars.PlaysAtOnce, stars.Loops, stars.DeactivatesWhenDone) = (true, false, true);
        (stars.Burst, stars.Rate, stars.Duration, stars.MaxCount) = (30, 26, 1.6f, 120);
        (stars.Shape, stars.Speed, stars.Life, stars.Size) = (new RoundShape { Size = (2.4f, 3.4f) }, (1, 4.5f), (0.9f, 1.7f), (0.8f, 1.9f));
        (stars.Force, stars.Order) = ((0, -2.4f), Orders.Bursts);
        return stars;
    }
}
