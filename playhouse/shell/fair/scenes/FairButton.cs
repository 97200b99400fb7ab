namespace Playhouse.Shell;

/// <summary>A button beside the one in the corner, which leads to the fair.</summary>
internal static class FairButton
{
    /// <param name="frame">Of a scene with <see cref="GameFrame"/>.</param>
    public static void AddTo(SceneObject frame)
    {
        var way = new SwitchScene { sceneForLoading = PictureBooks.Fair };
        GameFrame.AddBeside(frame, "Fair", "button-fair", way.SendEventBackToGameMenu, way.LoadScene).Add(way);
    }
}
