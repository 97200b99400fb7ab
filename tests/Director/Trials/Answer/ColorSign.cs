using Playhouse.Gameplay;
using Stage;

namespace Director.Trials.Answer;

/// <summary>A sign that shows a color. Its origin is the grip.</summary>
internal sealed class ColorSign : Component
{
    /// <summary>Degrees by which the mark is turned, to stand upright while the sign is held up.</summary>
    private const float Tilt = 26;

    private SpriteRenderer _paint = null!;
    private SpriteRenderer _mark = null!;

    protected internal override void OnWake()
    {
        _paint = Get<Figure>()!.Part("paint").Get<SpriteRenderer>()!;
        _mark = _paint.SceneObject.Add("Mark").Add(new SpriteRenderer());
        _mark.Transform.Scale = (1.3f, 1.3f, 1);
        _mark.Transform.Angle = Tilt;
    }

    public void HoldIn(Transform paw) => SceneObject.Add(new Constraint(paw));

    /// <summary>Turns round, and comes back with this color and its mark.</summary>
    public void Show(Color tint, Sprite mark)
    {
        Tweens.Kill(Transform);
        Transform.ScaleXTo(0, 0.12f).Ease(Ease.InSine).OnDone(() =>
        {
            (_paint.Color, _mark.Sprite) = (tint, mark);
            Transform.ScaleTo(1, 0.4f).Ease(Ease.OutBack);
        });
    }

    /// <summary>Comes nearer for a moment: look, this one.</summary>
    public void LeanForward()
    {
        Tweens.Kill(Transform);
        Transform.ScaleTo(1.3f, 0.3f).Ease(Ease.OutBack).OnDone(() => Transform.ScaleTo(1, 0.4f).Ease(Ease.InOutSine).Delay(0.5f));
    }
}
