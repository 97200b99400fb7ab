/*
 * Answers a touch that lands too far from the shown shape's path by sending a star from the finger
 * to the nearest point on it. Each touch passes through Answer, which picks between a flight, a
 * mere puff of dust and nothing. One star and one emitter serve all touches, so a new flight has
 * to end the one before.
 */
using Playhouse.Core;
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>Flies from a finger that lands beside the dots to the nearest of them: a line begins only there.</summary>
internal sealed class GuideStar : Component
{
    private const float Seconds = 0.5f;

    internal Drawing _drawing = null!;

    private readonly ParticleEmitter _dust = Dust();
    private SceneObject _star = null!;

    protected override void OnWake()
    {
        _star = SceneObject.Add("Star",
            new SpriteRenderer { Sprite = Content.Art("magic_school/magic-star"), Order = SortingOrders.Bursts });
        _star.Active = false;
        SceneObject.Add("Dust", _dust);
    }

    protected override void OnEnable() => ListenUntilDisabled(Gestures.TouchStart, Answer);

    private void Answer(Gesture gesture)
    {
        // Whoever was touched answers for itself.
        if (gesture.IsOverUi || gesture.Picked?.Get<TouchReaction>() != null)
            return;
        if (_drawing.ShownShape is not { } shape || !shape.Get<ShapeCharacter>()!.IsAsleep)
            return;
        var finger = Camera.Main!.ToWorld(gesture.StartPosition);
        var place = shape.Path.At(shape.Path.ShareNear(finger));
        // The limit is the one that Drawing tests with, so a touch at exactly 1 unit can begin a
        // stroke and gets no star.
        if (Vector2.Distance(finger, place) > Drawing.MinTouchOffset)
            Fly(finger, place);
        else if (_drawing.IsLed)
            _dust.EmitAt(finger, 14);
    }

    private void Fly(Vector3 from, Vector3 to)
    {
        var way = _star.Transform;
        // Without this, a touch within the half second would leave two flights moving the same
        // star.
        Tweens.Kill(way);
        way.Position = from;
        way.Scale = Vector3.One * 0.4f;
        _star.Active = true;
        _dust.EmitAt(from, 6);
        way.ScaleTo(1, Seconds * 0.6f).Ease(Ease.OutBack);
        way.MoveTo(to, Seconds).Ease(Ease.InOutSine).OnDone(() =>
        {
            _star.Active = false;
            _dust.EmitAt(to, 14);
        });
    }

    private static ParticleEmitter Dust()
    {
        var dust = Sparkle.Stars();
        dust.Speed = (1, 3);
        dust.Size = (0.6f, 1.2f);
        dust.InWorld = true;
        dust.Order = SortingOrders.Bursts;
        return dust;
    }
}
