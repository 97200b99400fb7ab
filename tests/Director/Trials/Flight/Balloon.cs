using Stage;

namespace Director.Trials.Flight;

/// <summary>Sways in the air and pops when something flies into it, or at a touch. After a while there is a new one.</summary>
internal sealed class Balloon : Component, ITriggerEnter, IPointerDown
{
    internal SoundClip _pop = null!;
    internal float _pause = 6;

    private Vector3 _home;
    private Vector3 _size;

    protected internal override void OnWake() => (_home, _size) = (Transform.Position, Transform.Scale);

    protected internal override void OnFrame() =>
        Transform.Position = Transform.Position.WithY(_home.Y + 0.3f * MathF.Sin(Clock.Time + _home.X));

    public void OnTriggerEnter(Collider other) => Pop();

    public void OnPointerDown(PointerEvent pointer) => Pop();

    private void Pop()
    {
        Get<Collider>()!.Enabled = false;
        _pop.PlayOnce();
        Transform.ScaleTo(_size * 1.5f, 0.12f);
        Get<Figure>()!.FadeTo(0, 0.12f);
        Delay(Return, _pause);
    }

    private void Return()
    {
        Get<Collider>()!.Enabled = true;
        Get<Figure>()!.Alpha = 1;
        Transform.Scale = Vector3.Zero;
        Transform.ScaleTo(_size, 0.6f).Ease(Ease.OutBack);
    }
}
