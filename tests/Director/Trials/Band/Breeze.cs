using Playhouse.Gameplay;

namespace Director.Trials.Band;

/// <summary>Repeats its sound until it fades or is stopped.</summary>
internal sealed class Breeze : FadedSoundPlayer
{
    protected override void OnStart()
    {
        base.OnStart();
        Source.Loops = true;
    }
}
