using Playhouse.Core;
using Playhouse.Games.MagicSchool;
using Stage;

namespace Bench.Fixtures;

/// <summary>The hall of the magic school, with nine of each element.</summary>
internal sealed class SchoolHall : PlayedScene
{
    public SchoolHall()
        : base(MagicSchoolGame.Module, "MagicSchool")
    {
        GameDataPrefs.HasShownStartScene = GameDataPrefs.HasShownElementHint = true;
        while (IsCovered || MSScenesManager.instance is not { CurrentSceneName: SceneName.Menu, IsLoading: false })
            Frame();
        Play(2);
        DeveloperOverlay.Run(nameof(ConsoleActionMaximizeElements.MaximizeElements));
        // Once they were seen, no element is new any more.
        MovePanel();
        MovePanel();
        LongestFrame = 0;
    }

    protected override float FrameTime => HostClock.SteadyFrame;

    protected override Texture? Changing => null;

    /// <summary>Opens or closes it.</summary>
    public void MovePanel()
    {
        Signals.Get<MoveScrollPanelUpSignal>().Dispatch();
        Play(0.5f);
    }
}
