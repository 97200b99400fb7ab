namespace Playhouse.Games.Cars;

/// <summary>An elf who cheers as the car passes, and rides off once he has started.</summary>
public sealed class ElfController : Component, ITriggerEnter
{
    internal float speed;

    private static readonly NameId _happy = "Happy";

    private Animator _animator = null!;
    private Routine? _ride;

    protected override void OnWake() => _animator = Get<Animator>()!;

    public void OnTriggerEnter(Collider other)
    {
        // The car's body comes, and then each of its wheels.
        if (other.SceneObject.Tag == ConstantsCars.Car && !_animator.IsIn(_happy))
            PlayAnim();
    }

    public void Enable()
    {
        // The car may come by again.
        if (_ride != null)
            return;
        SceneObject.SetParent(Scenes.Active.Root);
        _animator.Enabled = true;
        _ride = StartRoutine(Ride());
    }

    public void PlayAnim() => _animator.Set(_happy);

    private IEnumerator<Wait> Ride()
    {
        while (true)
        {
            yield return Wait.NextStep;
            Transform.Position += new Vector3(speed * Clock.FrameTime, 0);
        }
    }
}
