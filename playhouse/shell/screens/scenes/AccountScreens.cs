/*
 * Builds two screens in code: a parent's account, and a notice with a letter. Account makes the
 * frame and the message line, then AddGuest and AddOwner each lay a page over the whole panel and
 * hand its fields to the AccountScreen. Every account action runs through Asks, which ties a
 * button to an AccountActionType and passes it to the screen's Ask. The buttons and fields are
 * gathered from the panel at the end, so both pages must be complete by then.
 */
using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>A parent's account at the publisher's server.</summary>
internal static class AccountScreens
{
    private const float Width = 700;
    private const float FieldHeight = 96;

    private static readonly Vector2 _size = (1400, 900);

    public static SceneObject Account()
    {
        var screen = new AccountScreen
        {
            _showType = ScreenShowType.Scale,
            _isPage = true,
            _goodNews = Color.Parse("#4a8a2c"),
            _badNews = Color.Parse("#b0405a"),
        };
        var panel = screen.Frame("account-title", _size);
        panel.AddClose();
        panel.AddPicture("menu/letter-owl", LayoutRect.At(Alignment.TopLeft, (140, -150), (370, 390)));

        // Lies outside both pages, so they share it. It fills y -350 to -484, between the last
        // field, which ends at -342, and the first button at -492; rows of either page must leave
        // that gap free.
        var message = panel.AddText("", Row(y: -350, height: 134));
        message.Alignment = Alignment.Center;
        screen._message = message.Get<LocalizedLabel>()!;
        AddGuest(panel, screen);
        AddOwner(panel, screen);
        // Finds only what is already below the panel: a button added after this would be missing
        // from the list.
        screen._buttons = [.. panel.GetAllBelow<AccountButton>(Search.All)];
        // What was wrong is being mended.
        foreach (var field in panel.GetAllBelow<InputField>(Search.All))
            field.Changed.Add(_ => screen.ShowMessage(""));
        // Guests see two tabs in its place.
        panel.Child("Title")!.Transform.SetParent(screen._owner.Transform, Keep.Local);
        return screen.SceneObject;
    }

    public static SceneObject Message()
    {
        var screen = new DummyScreen { _showType = ScreenShowType.Scale };
        screen.Frame("letter-title", AlertPanels.NoticeSize).AddNotice("letter", "menu/letter-owl").Clicks().Closes();
        return screen.SceneObject;
    }

    /// <summary>One pair of fields for both tabs: who has no account yet needn't write the address again.</summary>
    private static void AddGuest(SceneObject panel, AccountScreen screen)
    {
        var page = panel.Add("Guest", LayoutRect.Fill());
        screen._guest = page;
        page.AddHint("account-guest-hint");
        screen._email = page.AddField("Email", "account-email", Row(y: -136, FieldHeight));
        screen._password = page.AddField("Password", "account-password", Row(y: -246, FieldHeight));
        screen._password.IsPassword = true;
        screen._sign = page.Add(new KelvoSignDispatcher { _email = screen._email.Display!, _password = screen._password });

        // Both pages fill the same place, so their main buttons can share the row at -492.
        var (signIn, signUp) = (page.Add("OldAccount", LayoutRect.Fill()), page.Add("NewAccount", LayoutRect.Fill()));
        var enter = signIn.AddMainButton("SignIn", "account-sign-in", Row(y: -492, height: 130)).Asks(AccountActionType.SignIn, screen);
        signIn.AddButton("Forgot", "account-forgot", Row(y: -642, height: 100)).Asks(AccountActionType.ForgotPassword, screen);
        var create = signUp.AddMainButton("SignUp", "account-create", Row(y: -492, height: 130)).Asks(AccountActionType.SignUp, screen);
        // Submitting either field clicks the main button of the tab in view. Which one that is
        // gets decided at that moment, not while building, so it follows later changes of tab.
        foreach (var field in (InputField[])[screen._email, screen._password])
            field.Submitted.Add(() => (signIn.Active ? enter : create).Click());

        // The place in this array is what ChangeTab gets below, while the index given to AddPage
        // goes to the title. Keep the two alike: 0 for signing in, 1 for a new account.
        var tabs = new SettingsTabController
        {
            _tabs = [AddPage(page, "account-sign-in", 0, signIn), AddPage(page, "account-new", 1, signUp)],
        };
        page.Add(tabs);
        // A change of tab also clears the message, which was about what the other tab had asked.
        foreach (var (index, tab) in tabs._tabs.Index())
            tab.Get<Button>()!.Clicks(() => tabs.ChangeTab(index)).Clicked.Add(() => screen.ShowMessage(""));
    }

    private static void AddOwner(SceneObject panel, AccountScreen screen)
    {
        var page = panel.Add("Owner", LayoutRect.Fill());
        screen._owner = page;
        page.AddHint("account-owner-hint");
        page.AddText("account-owner", Row(y: -118, height: 44)).Alignment = Alignment.Center;
        // Shows an address as it was typed: with markup read, some characters could vanish or
        // change the look of the text.
        screen._ownerEmail = page.Add("OwnerEmail", Row(y: -164, height: 64))
            .Add(new Label { MaxFontSize = 46, Color = Panels.Ink, ReadsMarkup = false });
        screen._newEmail = page.AddField("NewEmail", "account-other-email", Row(y: -246, FieldHeight));
        var change = page.AddButton("Change", "account-change", Row(y: -496, height: 110)).Asks(AccountActionType.UpdateEmail, screen);
        page.AddButton("SignOut", "account-sign-out", Row(y: -626, height: 110)).Asks(AccountActionType.SignOut, screen);
        screen._newEmail.Submitted.Add(change.Click);
    }

    /// <summary>
    /// Puts the content on the title's own object, which is why AddGuest can get the tab's Button
    /// from it.
    /// </summary>
    private static SettingsTabContent AddPage(SceneObject page, string term, int index, SceneObject content)
    {
        var title = page.AddTab(term, index);
        return title.SceneObject.Add(new SettingsTabContent { _titleButton = title, _content = content });
    }

    private static void AddHint(this SceneObject page, string term) =>
        page.AddText(term, LayoutRect.At(Alignment.TopLeft, (105, -550), (440, 260))).Alignment = Alignment.Top;

    /// <summary>
    /// Needs a button that already has a LocalizedLabel below it. The term is noted now, so the
    /// AccountButton still knows it if the label shows another one later. Returns the button, so
    /// that callers can click it from a field.
    /// </summary>
    private static Button Asks(this Button button, AccountActionType action, AccountScreen screen)
    {
        var text = button.SceneObject.GetBelow<LocalizedLabel>(Search.All)!;
        var asking = button.SceneObject.Add(new AccountButton { _action = action, _button = button, _text = text, _term = text.Term });
        return button.Clicks(() => screen.Ask(asking));
    }

    /// <summary>
    /// The text and its placeholder lie in a clipped room, 30 px in from the left and right, so a
    /// long address can't run over the frame. The parts on top take no pointers, which leaves taps
    /// to the box.
    /// </summary>
    private static InputField AddField(this SceneObject page, string name, string placeholder, LayoutRect place)
    {
        var box = page.Add(name, place, new Image { Sprite = Content.Art("menu/input-field") });
        var mark = box.Add("Focus", LayoutRect.Fill(), new Image { Sprite = Content.Art("menu/input-field-focus"), TakesPointers = false });
        var room = box.Add("Room", LayoutRect.Fill(new Margins(30, 30, 0, 0)), new ClipRect());
        var hint = room.Add("Placeholder", LayoutRect.Fill(),
            Writing(Panels.Ink.WithAlpha(0.5f)), new LocalizedLabel { Term = placeholder });
        var display = room.Add("Text", LayoutRect.Fill()).Add(Writing(Panels.Ink));
        return box.Add(new InputField
        {
            Display = display,
            Placeholder = hint,
            Mark = mark,
            Selection = AddBar("Selection", width: 0, Color.Parse("#6fb7e8").WithAlpha(0.4f)),
            Caret = AddBar("Caret", width: 4, Panels.Ink),
        });

        // The bars hang below the text label, so they are placed relative to it and clipped with
        // it. The selection starts with no width, as nothing is selected yet.
        LayoutRect AddBar(string bar, float width, Color color) =>
            display.SceneObject.Add(bar, LayoutRect.At(Alignment.Left, size: (width, 52)),
                new Image { Color = color, TakesPointers = false }).Rect;
    }

    private static Label Writing(Color color) =>
        new() { Font = "OpenSans-SemiBold", FontSize = 38, Alignment = Alignment.Left, Color = color, TakesPointers = false };

    /// <summary>
    /// Counts y downwards from the panel's top, as a negative number. On a panel 1400 wide a row
    /// spans x 580 to 1280, clear of the hint, which ends at 545. A field at -136 ends at -232, 14
    /// above the next at -246.
    /// </summary>
    private static LayoutRect Row(float y, float height) => LayoutRect.At(Alignment.TopRight, (-120, y), (Width, height));
}
