using Playhouse.Gameplay;

namespace Playhouse.Games.Dressing;

/// <summary>Leads the hand, again and again, until it is hidden or shows something else.</summary>
public sealed class DressingTutorialVisualization : Component
{
    internal HintHand _hand = null!;
    internal DressingTutorialVisualizationData _data = new();

    /// <summary>It leads a hand of its own.</summary>
    public static DressingTutorialVisualization AddTo(SceneObject room) =>
        room.Add("Hint hand").Add(new DressingTutorialVisualization { _hand = room.AddHand() });

    protected override void OnDestroy() => _hand.Alive()?.Hide();

    /// <summary>It presses on one spot.</summary>
    public void ShowFinger(Transform point) => Lift(Appear(point).Rest(_data.ShowInterval).Down().Rest(_data.MoveDuration));

    /// <summary>It carries what lies at the start to the end, where it is seen until the hand goes.</summary>
    public void ShowFingerFromStart(Transform start, Transform end) =>
        Lift(Appear(start).Down().Take().Rest(_data.ShowInterval).MoveTo(end, _data.MoveDuration, _data.MoveEase));

    public void HideFinger() => _hand.Hide(_data.FadeDuration);

    private HandGesture Appear(Transform start) =>
        _hand.BeginGesture(start).Rest(_data.StartDelay).FadeIn(_data.FadeDuration);

    private void Lift(HandGesture gesture) => gesture.Up().Rest(_data.HideInterval).FadeOut(_data.FadeDuration).Drop().Repeat();
}
