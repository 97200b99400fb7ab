namespace Playhouse.Shell;

/// <summary>The flag of the language that the fair speaks. Behind a sum for grown-ups it leads to the others.</summary>
internal static class FairLanguages
{
    /// <summary>Round its middle, so that it shrinks on the spot: 36 pixels from the edges.</summary>
    private static LayoutRect Place =>
        new() { LowerAnchor = (1, 1), UpperAnchor = (1, 1), AnchoredPosition = (-98, -100), Size = (124, 129) };

    /// <param name="frame">From <see cref="BookWindows.MakeFrame"/>.</param>
    public static void AddTo(SceneObject frame)
    {
        // The last book may have spoken another language.
        LocaleManager.instance.FollowApp();
        var windows = frame.Child("Windows")!;
        var (gate, languages) = (SumWindow.AddTo(windows), LanguageWindow.AddTo(windows));
        var picture = new Image();
        frame.Child("Buttons")!.Add("Language", Place,
            picture,
            new LanguageFlag { img = picture, languages = LanguageWindow.Flags },
            new ButtonSound { audioClip = Content.Sound("button") },
            new CustomButton { scale = true, onClick = new SceneEvent(Ask) });

        void Ask()
        {
            // Beyond what fingers can count, and what a child of six has learned.
            gate._number1 = Chance.Range(21, 30);
            gate.Show(() => languages.Show());
        }
    }
}
