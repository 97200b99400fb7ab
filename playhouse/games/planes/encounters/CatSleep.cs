namespace Playhouse.Games.Planes;

/// <summary>A cat that opens its eyes while the plane is near, and watches the pilot.</summary>
public sealed class CatSleep : PlayingHeroAnimationByTrigger
{
    internal EyesStaring _eyes = null!;
    internal Animator _animator = null!;

    private static readonly NameId Wakes = "Wakes";
    private static readonly NameId Sleeps = "Sleeps";

    protected override void OnEnable() => _eyes.Enabled = false;

    protected override void ProcessTriggerEnterEvent()
    {
        base.ProcessTriggerEnterEvent();
        Wake(true);
    }

    protected override void ProcessTriggerExitEvent() => Wake(false);

    private void Wake(bool isAwake)
    {
        _eyes.Enabled = isAwake;
        _animator.Set(isAwake ? Wakes : Sleeps);
    }
}
