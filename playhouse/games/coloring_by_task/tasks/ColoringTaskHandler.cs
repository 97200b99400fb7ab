using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Plays one picture after the other. Switched off, it ends until it is initialized again.</summary>
internal sealed class ColoringTaskHandler : TaskHandler
{
    protected override void OnDisable() => End();
}
