using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>Runs the railway far behind the rides while one of them is in the middle of the fair. Sits beside its animator.</summary>
public sealed class RailWaysController : SoleComponent<RailWaysController>
{
    /// <summary>The rails on which the trains run.</summary>
    internal ParallaxCustom _rails = null!;

    private Animator? _animator;

    protected override void OnWake()
    {
        Publish();
        _animator = Get<Animator>();
    }

    protected override void OnEnable()
    {
        ListenUntilDisabled(AttractionAnimator.OnAttractionEnter, SetOff);
        ListenUntilDisabled(AttractionAnimator.OnAttractionExit, Stop);
    }

    /// <summary>Which part of the rails is seen at this place, counted from the left.</summary>
    public int GetPartIndex(int i) => _rails.GetPart(i).Index;

    private void SetOff() => _animator?.Enabled = true;

    private void Stop() => _animator?.Enabled = false;
}
