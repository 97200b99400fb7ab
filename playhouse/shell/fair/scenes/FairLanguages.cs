namespace Playhouse.Shell;

/// <summary>The flag of the language that the fair speaks. Behind a sum for grown-ups it leads to the others.</summary>
internal static class FairLanguages
{
    /// <param name="frame">From <see cref="BookWindows.MakeFrame"/>.</param>
    public static void Add(SceneObject frame)
    {
        var windows = frame.Child("Windows")!;
        var (gate, languages) = (SumWindow.Add(windows), LanguageWindow.Add(windows));
        var picture = new Image();
        frame.Child("Buttons")!.Add("Language", LayoutRect.At(Alignment.TopRight, (-36, -36), (124, 129)),
            picture,
            new LanguageFlag { img = picture, languages = LanguageWindow.Flags },
            new ButtonSound { audioClip = Content.Sound("button") },
            new CustomButton { scale = true, onClick = new SceneEvent(() => gate.Show(() => languages.Show())) });
    }
}
