/*
 * Checks that AndroidPermissionsResolver raises its start event only when the critical permissions
 * are settled. Begin puts a resolver with the fake Phone into the scene; the phone notes each
 * question, dialog and visit to the settings, and the tests read these notes with Told. Between
 * steps they play frames, because the resolver notices answers only as time passes. _begun counts
 * the start events.
 */
namespace Playhouse.Tests.Core;

public sealed class PermissionsTests : IDisposable
{
    /// <summary>
    /// The texts are keys, which the constructor below fills in through Languages.
    /// </summary>
    private static readonly PermissionProperty _camera = new(AndroidPermission.CAMERA, IsCritical: true)
    {
        TextsForAsk = new("photo", "why", "ok"),
        TextsForDenied = new("photo", "settings", "open"),
    };

    private readonly TestHost _host = new();
    private readonly Phone _phone = new();
    private int _begun;

    public PermissionsTests()
    {
        Languages.Add("en", "photo = Photos\nwhy = May we?\nok = Yes\nsettings = Only there\nopen = Open");
        // The microphone is listed without being critical, so it must not turn up among the
        // questions at start.
        Configurations.Register(nameof(PermissionsConfiguration), () => new PermissionsConfiguration
        {
            _permissions = [new(AndroidPermission.RECORD_AUDIO), _camera],
        });
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void The_app_begins_once_the_player_was_asked_told_why_sent_to_the_settings_and_came_back()
    {
        Begin();
        Assert.Equal("ask CAMERA", _phone.Told());
        // Still not granted after about a second, and the system would ask again, so the player is
        // told why.
        _host.Play(1.1f);
        Assert.Equal("dialog Photos: May we? [Yes]", _phone.Told());

        // Set before the button is pressed: the press leads to a second question, and as the
        // system now refuses further ones, the next dialog points to the settings.
        _phone.MayAskAgain = false;
        _phone.Press();
        _host.Play(1.2f);
        Assert.Equal("ask CAMERA, dialog Photos: Only there [Open]", _phone.Told());
        _phone.Press();
        _host.Play(0.2f);
        Assert.Equal("settings", _phone.Told());

        // Away, when no frame runs.
        _host.Host.Focus(false);
        _phone.IsGranted = true;
        _host.Host.Focus(true);
        // Coming back does not start the app by itself; the grant is noticed in the frames that
        // follow.
        Assert.Equal(0, _begun);
        _host.Play(0.2f);
        Assert.Equal((1, ""), (_begun, _phone.Told()));
    }

    /// <summary>
    /// The first row finds the permission granted. The second has the check switched off, so the
    /// app begins without the permission and without a log entry.
    /// </summary>
    [Theory]
    [InlineData(true, true, "Begin check permissions, All critical permissions was granted")]
    [InlineData(false, false, "")]
    public void The_app_begins_at_once_when_nothing_is_left_to_ask(bool granted, bool asks, string logged)
    {
        _phone.IsGranted = granted;
        Begin(asks);
        Assert.Equal((1, ""), (_begun, _phone.Told()));
        Assert.Equal(logged, string.Join(", ", _host.Entries.Where(e => e.Text.Contains("permissions")).Select(e => e.Text)));
    }

    [Fact]
    public void Where_the_system_gives_no_answer_the_player_is_asked_again()
    {
        // Makes MayAskAgain and OpenSettings throw. The first failure counts as leave to ask
        // again, so the dialog appears; both are logged as errors.
        _phone.IsBroken = true;
        Begin();
        _host.Play(1.1f);
        Assert.Equal("ask CAMERA, dialog Photos: May we? [Yes]", _phone.Told());
        AndroidPermissionsResolver.Instance!.OpenSettings();
        Assert.Equal(2, _host.Errors.Count(e => e.Contains("no bridge")));
    }

    [Fact]
    public void A_permission_that_nobody_listed_is_asked_for_by_its_own_name()
    {
        // The check at start is off, so the demo's own question is the only one the phone notes.
        Begin(asks: false);
        var label = new Label();
        var demo = new DemoPermission { _text = label, _typePermission = AndroidPermission.READ_EXTERNAL_STORAGE };
        _host.Root.Add("Demo", label, demo);
        Assert.Equal("READ EXTERNAL STORAGE", label.Text);
        demo.RequestPermission();
        Assert.Equal("ask READ_EXTERNAL_STORAGE", _phone.Told());
        _phone.IsGranted = true;
        _host.Play(1.1f);
        Assert.Contains(_host.Entries, e => e.Text == "READ_EXTERNAL_STORAGE is Allow");
    }

    private void Begin(bool asks = true)
    {
        var resolver = new AndroidPermissionsResolver { _platform = _phone, _requestCriticalPermissions = asks };
        // Added before the resolver enters the scene, since the event may already come in the
        // first frame.
        resolver._editorEvent.Add(() => _begun++);
        _host.Root.Add("Permissions", resolver);
        _host.Frame();
    }

    private sealed class Phone : IPermissionPlatform
    {
        private readonly List<string> _told = [];
        private TaskCompletionSource _dialog = new();

        public bool IsGranted { get; set; }
        public bool MayAskAgain { get; set; } = true;
        public bool IsBroken { get; set; }

        /// <summary>
        /// Empties the notes, so each assertion sees just what happened since the last one.
        /// </summary>
        public string Told()
        {
            var told = string.Join(", ", _told);
            _told.Clear();
            return told;
        }

        /// <summary>
        /// Closes the dialog shown last. A second press without a new dialog would throw, as a
        /// source can be completed only once.
        /// </summary>
        public void Press() => _dialog.SetResult();

        /// <summary>
        /// Implemented explicitly because the property that tests set has the same name.
        /// </summary>
        bool IPermissionPlatform.IsGranted(string permission) => IsGranted;

        public void Ask(string permission) => _told.Add($"ask {permission.Replace("android.permission.", "")}");

        bool IPermissionPlatform.MayAskAgain(string permission) => IsBroken ? throw new IOException("no bridge") : MayAskAgain;

        public Task ShowDialog(string title, string message, string button)
        {
            _told.Add($"dialog {title}: {message} [{button}]");
            // Each dialog gets a new source, so its task stays open until the next Press.
            _dialog = new TaskCompletionSource();
            return _dialog.Task;
        }

        /// <summary>
        /// The throw happens while the argument is worked out, so a broken phone notes nothing.
        /// </summary>
        public void OpenSettings() => _told.Add(IsBroken ? throw new IOException("no bridge") : "settings");
    }
}
