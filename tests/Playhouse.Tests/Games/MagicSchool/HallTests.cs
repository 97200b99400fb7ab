using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>The base of the tests that play in the school's hall.</summary>
public abstract class HallTests : GameTests
{
    private protected const string School = "MagicSchool";

    private protected static float CameraX => MSMainCamera.instance!.cameraTransform.Position.X;

    /// <summary>As on every visit but the first: the raccoon has arrived long ago.</summary>
    /// <param name="elements">The child has one of each.</param>
    private protected void OpenHall(params ReadOnlySpan<string> elements)
    {
        Running.Start();
        GameDataPrefs.HasShownStartScene = true;
        foreach (var element in elements)
            GameDataPrefs.AddCountByUniqueName(element, 1);
        Running.JumpTo(School);
        PlayUntil(() => !Running.IsCovered);
    }

    /// <summary>Brings a part of the hall into the picture.</summary>
    private protected void PanTo(float x)
    {
        Signals.Get<MoveMenuPannedScrollToPositionSignal>().Dispatch((x, 0), 0.1f, true);
        Running.Play(0.3f);
    }
}
