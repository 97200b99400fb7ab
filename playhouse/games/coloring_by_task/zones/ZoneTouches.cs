using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Answers each touch of a zone. Once the zone is painted it is no answer to the task any more, and only twinkles.</summary>
internal sealed class ZoneTouches : Component, IPointerReleasedOver
{
    private const int StarsForRight = 14;
    private const int StarsForPainted = 3;
    private const int Puffs = 5;

    internal ColoringZone _zone = null!;
    internal ParticleEmitter _stars = null!;

    /// <summary>Shows where a finger has touched a zone for which its paint is wrong.</summary>
    internal ParticleEmitter _puffs = null!;

    private readonly SoundClip _fill = Content.Sound("fill");
    private readonly SoundClip _twinkle = Content.Sound("star");
    private readonly SoundClip _notYet = Content.Sound("not-yet");

    private bool _isPainted;
    private Vector2 _touched;
    private Tween? _shake;

    public void Touch(Vector2 at)
    {
        // A limb still feels fingers when its picture leaves.
        if (!Get<Collider>()!.Enabled)
            return;
        _touched = at;
        if (_isPainted)
            Twinkle();
        else
            Get<TaskActionInvoker>()!.DoAction();
    }

    /// <summary>Paints the zone, since small children carry the paint to where it belongs.</summary>
    public void OnPointerReleasedOver(PointerEvent pointer)
    {
        // A finger that slipped off its pot has only chosen the paint.
        var isCarried = Vector2.Distance(pointer.PressPosition, pointer.Position) > Pointers.TapSlip;
        if (isCarried && pointer.Pressed.Alive()?.Get<ColoringButtonRichText>() != null)
            Touch(pointer.PointAt());
    }

    public void Paint()
    {
        _isPainted = true;
        _zone.DrawZone();
        _fill.PlayOnce();
        _stars.EmitAt(_zone.ZoneExerciseTransform.Position, StarsForRight);
    }

    public void Refuse()
    {
        _notYet.PlayOnce();
        _puffs.EmitAt(_touched, Puffs);
        // The next shake begins where the value belongs.
        _shake?.Finish();
        _shake = _zone.ZoneExerciseText.Transform.PunchTurn(14, 0.5f, swings: 4);
    }

    private void Twinkle()
    {
        _twinkle.PlayOnce();
        _stars.EmitAt(_touched, StarsForPainted);
        SceneObject.GetAbove<LivingPicture>()!.Touch();
    }
}
