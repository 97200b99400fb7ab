/*
 * Builds one panel that holds three views laid over each other, of which the form shows one by its
 * number. A dislike leads from the question straight to the thanks, a like to the request to rate,
 * where the form's own Rate or Hide takes over. The buttons act on the form through closures, and
 * the views are handed to it once they are filled.
 */
using Playhouse.Shell;

namespace Playhouse.Games.Shapes;

/// <summary>"Do you like it?" leads to the store, or to thanks.</summary>
internal static class RatingPopups
{
    public static SceneObject Make()
    {
        var rating = new RatingPopup();
        var panel = rating.Frame("rate-title", (1240, 760));
        AddStar(panel, x: -170, size: 150, speed: 0.55f);
        AddStar(panel, x: 170, size: 150, speed: 0.7f);
        AddStar(panel, x: 0, size: 210, speed: 0.6f);

        var question = AddView(panel, "Question");
        AddWords(question, "rating-question");
        AddQuietButton(question, "Dislike", "rating-dislike", () =>
        {
            rating.LikeApp(false);
            rating.DontLike();
            rating.ShowView(2);
        });
        AddGreenButton(question, "Like", "rating-like", () =>
        {
            rating.LikeApp(true);
            rating.UpdateRateRequest();
            rating.ShowView(1);
        });

        var request = AddView(panel, "Request");
        rating._request2Text = AddWords(request, "");
        AddQuietButton(request, "Later", "rating-later", rating.Hide);
        AddGreenButton(request, "Rate", "settings-rate", rating.Rate);

        var thanks = AddView(panel, "Thanks");
        AddWords(thanks, "rating-thanks");
        // Alone, the button sits in the middle. Beside the contact button it moves right and
        // shrinks, so that the pair spans -485 to 485 with a gap of 30: one ends at -205 + 280 =
        // 75, the other begins at 295 - 190 = 105.
        var okay = LayoutRect.At(Alignment.Bottom, (0, 112), (460, 136));
        if (AppSettings.ContactMail != "")
        {
            thanks.AddButton("Contact", "settings-write", LayoutRect.At(Alignment.Bottom, (-205, 112), (560, 136))).Calls(rating.ContactUs);
            okay = LayoutRect.At(Alignment.Bottom, (295, 112), (380, 136));
        }
        thanks.AddMainButton("Okay", "alert-okay", okay).Calls(rating.Hide);

        // ShowView(1) and ShowView(2) above count on this order, which starts at 0 with the
        // question.
        rating._views = [question, request, thanks];
        panel.AddClose(rating.Hide);
        return rating.SceneObject;
    }

    /// <summary>
    /// The larger the star, the higher it hangs: a size of 210 gives -120, one of 150 gives -180.
    /// </summary>
    private static void AddStar(SceneObject panel, float x, float size, float speed) =>
        panel.AddPicture("star", LayoutRect.At(Alignment.Top, (x, size - 330), (size, size)), new MachineState("swing") { Speed = speed });

    private static SceneObject AddView(SceneObject panel, string name) => panel.Add(name, LayoutRect.Fill());

    private static Label AddWords(SceneObject view, string term)
    {
        var words = view.AddText(term, LayoutRect.At(Alignment.Top, (0, -345), (900, 140)));
        words.Alignment = Alignment.Center;
        words.MaxFontSize = 42;
        return words;
    }

    private static void AddQuietButton(SceneObject view, string name, string term, Action action) =>
        view.AddButton(name, term, LayoutRect.At(Alignment.Bottom, (-325, 112), (320, 136))).Calls(action);

    private static void AddGreenButton(SceneObject view, string name, string term, Action action) =>
        view.AddMainButton(name, term, LayoutRect.At(Alignment.Bottom, (175, 112), (620, 136))).Calls(action);
}
