using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>
/// The hand puts a costume on the raccoon, then something on its face and a hat, then other ones. To a child who has done so by itself it
/// comes later, unless the child asks for it.
/// </summary>
public sealed class DressingTutorial : ClothHints<DressingEvents, ClothRing<DressingEvents>>
{
    private const float RestSeconds = 5;
    private const float LongRestSeconds = 10;
    private const float AskedSeconds = 0.5f;
    private const float MoveSeconds = 0.7f;

    internal HintHand _hand = null!;

    protected override bool KnowsStep => GameDataPrefs.IsDressingTutorialPassed;

    protected override void OnStart()
    {
        base.OnStart();
        Signals.Get<ShowTutorialButtonSignal>().Dispatch();
        ListenUntilDestroyed(Signals.Get<ShowDelayedTutorialSignal>(), ShowTutorial);
        ListenUntilDestroyed(Signals.Get<ShowTutorialSignal>(), ShowTutorialOnTap);
        ListenUntilDestroyed(Signals.Get<HideTutorialSignal>(), HideTutorial);
        HideTutorial();
    }

    /// <param name="delay">Seconds without a touch.</param>
    public void ShowTutorial(float delay) => _newcomerPause = delay;

    /// <summary>The hand comes almost at once, and again after each touch until a cloth is taken.</summary>
    public void ShowTutorialOnTap() => _newcomerPause = _pause = AskedSeconds;

    /// <summary>A cloth was taken: the hand isn't asked for any more.</summary>
    public void HideTutorial()
    {
        _newcomerPause = RestSeconds;
        _pause = LongRestSeconds;
    }

    protected override ClothRing<DressingEvents>? NextTarget()
    {
        if (!HasTimeFor(Shown))
            return null;
        if (Array.TrueForAll(_rings, static ring => ring.IsDone))
            foreach (var ring in _rings)
                ring.BeginRound();
        return Array.FindLast(_rings, static ring => !ring.IsDone);
    }

    protected override void Show(ClothRing<DressingEvents> ring)
    {
        var cloth = ring.Middle;
        _hand.Drag(cloth, cloth.SceneObject.Get<DressingDraggableCloth>()!.PlaceOnHero, MoveSeconds);
    }

    protected override void Hide() => _hand.Hide();
}
