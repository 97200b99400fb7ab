namespace Playhouse.Shell;

/// <summary>A button beside the one in the corner, which leads to the fair.</summary>
internal static class FairButton
{
    /// <param name="frame">Of a scene with <see cref="GameFrame"/>.</param>
    public static void AddTo(SceneObject frame)
    {
        var way = new SwitchScene { sceneForLoading = PictureBooks.Fair };
        frame.Child("Buttons")!.Add("Fair", LayoutRect.At(Alignment.TopLeft, (214, -36), (128, 128)),
            new FigureFrame { Figure = Content.Figure("button-fair") }, way,
            new Button { Clicked = new SceneEvent(UIController.PlayClickSound, way.LoadScene) });
    }
}
