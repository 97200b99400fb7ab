namespace Playhouse.Shell;

/// <summary>When the last screen has closed, what it played falls silent.</summary>
public sealed class StopSoundGroupOnScreenHide : Component
{
    /// <summary>The name of a <see cref="SoundSet"/>.</summary>
    internal string _soundGroupName = "";

    protected override void OnStart() => ListenUntilDestroyed(Signals.Get<LastActiveScreenHidedSignal>(), StopGroup);

    private void StopGroup() => SoundSet.Find(_soundGroupName)?.Stop();
}
