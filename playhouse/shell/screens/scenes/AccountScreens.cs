using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>A parent's account at the publisher's server.</summary>
internal static class AccountScreens
{
    private const float Width = 680;
    private const float FieldHeight = 96;

    private static readonly Vector2 _size = (1320, 810);

    public static SceneObject Account()
    {
        var screen = new AccountScreen();
        var panel = screen.Frame("account-title", _size);
        panel.AddClose();
        panel.AddPicture("menu/letter-owl", LayoutRect.At(Alignment.TopLeft, (130, -130), (340, 360)));
        panel.AddText("account-hint", LayoutRect.At(Alignment.TopLeft, (110, -510), (380, 220))).Alignment = Alignment.Top;

        var message = panel.AddText("", Row(y: -352, height: 88));
        (message.Alignment, message.Color, screen._message) = (Alignment.Center, Color.Parse("#b0405a"), message.Get<LocalizedLabel>()!);
        var controls = panel.Add("Controls", LayoutRect.Fill());
        screen._controls = controls.Add(new InterfaceGroup());
        AddGuest(controls, screen);
        AddOwner(controls, screen);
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
    private static void AddGuest(SceneObject controls, AccountScreen screen)
    {
        var page = controls.Add("Guest", LayoutRect.Fill());
        screen._guest = page;
        screen._email = page.AddField("Email", "account-email", Row(y: -130, FieldHeight));
        screen._password = page.AddField("Password", "account-password", Row(y: -242, FieldHeight));
        screen._password.IsPassword = true;
        screen._sign = page.Add(new KelvoSignDispatcher { _email = screen._email.Display!, _password = screen._password });

        var (signIn, signUp) = (page.Add("OldAccount", LayoutRect.Fill()), page.Add("NewAccount", LayoutRect.Fill()));
        var enter = AddAction(signIn.AddMainButton("SignIn", "account-sign-in", Row(y: -452, height: 130)), screen, AccountActionType.SignIn);
        AddAction(signIn.AddButton("Forgot", "account-forgot", Row(y: -604, height: 100)), screen, AccountActionType.ForgotPassword);
        var create = AddAction(signUp.AddMainButton("SignUp", "account-create", Row(y: -452, height: 130)), screen, AccountActionType.SignUp);
        foreach (var field in (InputField[])[screen._email, screen._password])
            field.Submitted.Add(() => (signIn.Active ? enter : create).Click());

        var tabs = new SettingsTabController
        {
            _tabs = [AddTab(page, "account-sign-in", x: -215, signIn), AddTab(page, "account-new", x: 215, signUp)],
        };
        page.Add(tabs);
        foreach (var (index, tab) in tabs._tabs.Index())
            tab.Get<Button>()!.Clicks(() => tabs.ChangeTab(index)).Clicked.Add(() => screen.ShowMessage(""));
    }

    private static void AddOwner(SceneObject controls, AccountScreen screen)
    {
        var page = controls.Add("Owner", LayoutRect.Fill());
        screen._owner = page;
        page.AddText("account-owner", Row(y: -122, height: 44)).Alignment = Alignment.Center;
        screen._ownerEmail = page.Add("OwnerEmail", Row(y: -166, height: 64)).Add(new Label { LargestSize = 46, Color = Panels.Ink, ReadsMarks = false });
        screen._newEmail = page.AddField("NewEmail", "account-other-email", Row(y: -242, FieldHeight));
        var change = AddAction(page.AddMainButton("Change", "account-change", Row(y: -452, height: 130)), screen, AccountActionType.UpdateEmail);
        AddAction(page.AddButton("SignOut", "account-sign-out", Row(y: -604, height: 100)), screen, AccountActionType.SignOut);
        screen._newEmail.Submitted.Add(change.Click);
    }

    private static SettingsTabContent AddTab(SceneObject page, string term, float x, SceneObject content)
    {
        var title = SettingsScreens.AddTab(page, term, x);
        return title.SceneObject.Add(new SettingsTabContent { _titleButton = title, _content = content });
    }

    private static Button AddAction(Button button, AccountScreen screen, AccountActionType action)
    {
        var text = button.SceneObject.GetBelow<LocalizedLabel>(Search.All)!;
        var asking = button.SceneObject.Add(new AccountButton { _action = action, _text = text, _term = text.Term });
        return button.Clicks(() => screen.Ask(asking));
    }

    private static InputField AddField(this SceneObject page, string name, string placeholder, LayoutRect place)
    {
        var box = page.Add(name, place, new Image { Sprite = Content.Art("menu/input-field") });
        var mark = box.Add("Focus", LayoutRect.Fill(), new Image { Sprite = Content.Art("menu/input-field-focus"), TakesPointers = false });
        var room = box.Add("Room", LayoutRect.Fill(new Margins(30, 30, 0, 0)), new ClipRect());
        var hint = room.Add("Placeholder", LayoutRect.Fill(), Writing(Panels.Ink.WithAlpha(0.5f)), new LocalizedLabel { Term = placeholder });
        var display = room.Add("Text", LayoutRect.Fill()).Add(Writing(Panels.Ink));
        return box.Add(new InputField
        {
            Display = display,
            Placeholder = hint,
            Mark = mark,
            Selection = AddBar("Selection", width: 0, Color.Parse("#6fb7e8").WithAlpha(0.4f)),
            Caret = AddBar("Caret", width: 4, Panels.Ink),
        });

        LayoutRect AddBar(string bar, float width, Color color) =>
            display.SceneObject.Add(bar, LayoutRect.At(Alignment.Left, size: (width, 52)), new Image { Color = color, TakesPointers = false }).Rect;
    }

    private static Label Writing(Color color) =>
        new() { Font = "OpenSans-SemiBold", FontSize = 38, Alignment = Alignment.Left, Color = color, TakesPointers = false };

    private static LayoutRect Row(float y, float height) => LayoutRect.At(Alignment.TopRight, (-120, y), (Width, height));
}
