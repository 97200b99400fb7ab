namespace Playhouse.Shell;

/// <summary>Leads its animator round and round one clip, also while the game's time stands still.</summary>
internal sealed class RealTimeLoop : Component
{
    private const string Share = "Share";

    protected override void OnFrame()
    {
        var animator = Get<Animator>()!;
        animator.Set(Share, Clock.UnscaledTime / animator.Current.ClipLength % 1);
    }

    public static AnimatorMachine MachineFor(Clip clip) => new()
    {
        Parameters = [Parameter.Float(Share)],
        States = [new MachineState(clip.Name, clip) { TimeParameter = Share }],
    };
}
