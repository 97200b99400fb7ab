namespace Playhouse.Games.Cars;

/// <summary>An elf who cheers as the car passes, and rides off once he has started.</summary>
public sealed class ElfController : Component, ITriggerEnter
{
    internal float speed;

    /// <summary>How far he rides. There he waits for the car.</summary>
    internal float way;

    private static readonly NameId _happy = "Happy";
    private static readonly NameId _isThere = "isThere";

    private Animator _animator = null!;
    private Coroutine? _ride;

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
        _ride = StartCoroutine(Ride());
    }

    public void PlayAnim() => _animator.Set(_happy);

    private IEnumerator<Wait> Ride()
    {
        for (var end = Transform.Position.X + way; Transform.Position.X < end;)
        {
            yield return Wait.NextStep;
            Transform.Position += new Vector3(speed * Clock.FrameTime, 0);
        }
        _animator.Set(_isThere, true);
    }
}
