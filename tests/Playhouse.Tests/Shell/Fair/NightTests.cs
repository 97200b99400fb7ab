using System.Globalization;
using Playhouse.Shell;
using static Playhouse.Shell.NightModeController;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Tests.Shell.Fair;

public sealed class NightTests : IDisposable
{
    private static readonly DateTime _today = new(2026, 6, 1);

    private readonly TestHost _host;
    private DateTime _now = _today;

    public NightTests() => _host = new TestHost(new HostOptions { Device = new() { LocalTime = () => _now } });

    public static TheoryData<string, Mode, string, Mode, Mode> Openings => new()
    {
        { "07:59", Mode.none, "", Mode.night, Mode.none },
        { "08:00", Mode.none, "", Mode.day, Mode.none },
        { "20:30", Mode.none, "", Mode.day, Mode.none },
        { "21:00", Mode.none, "", Mode.night, Mode.none },
        { "15:00", Mode.night, "2026-06-01T10:00:00", Mode.night, Mode.night },
        { "22:30", Mode.day, "2026-06-01T22:00:00", Mode.day, Mode.day },
        { "23:30", Mode.night, "2026-06-01T23:00:00", Mode.night, Mode.none },
        { "10:00", Mode.night, "2026-05-31T10:00:00", Mode.day, Mode.none },
        { "10:00", Mode.night, InOldForm(_today.AddDays(-1)), Mode.day, Mode.none },
        { "10:00", Mode.night, InOldForm(_today), Mode.night, Mode.night },
        { "10:00", Mode.night, "when the owl hoots", Mode.night, Mode.night },
        { "10:00", Mode.night, "2026-06-02T10:00:00", Mode.night, Mode.night },
    };

    public void Dispose() => _host.Dispose();

    [Theory]
    [MemberData(nameof(Openings))]
    public void The_clock_decides_unless_the_child_has_chosen_today(string clock, Mode chosen, string on, Mode shown, Mode remembered)
    {
        var memory = _host.Root.Add(new UserPreferences());
        memory.ViewMode = (int)chosen;
        memory.ViewModeLastChangeDate = on;
        _now = _today + TimeSpan.Parse(clock, CultureInfo.InvariantCulture);
        Assert.Equal((shown, remembered), (Open().CurrentMode, (Mode)memory.ViewMode));
    }

    [Fact]
    public void All_is_dark_after_nightfall_and_bright_the_next_morning()
    {
        _host.Root.Add(new UserPreferences());
        _now = _today.AddHours(12);
        var night = Open();
        var before = AddHouse();
        Assert.Equal(Color.White, before.Color);
        night.Toggle();
        var after = AddHouse();
        Assert.Equal((Color.Black, Color.Black), (before.Color, after.Color));

        night.SceneObject.Destroy();
        _host.Frame();
        _now = _today.AddHours(36);
        Assert.Equal(Mode.day, Open().CurrentMode);
    }

    private SpriteRenderer AddHouse()
    {
        var house = new SpriteRenderer();
        _host.Root.Add("House", house, new NightModeColor { colorNight = Color.Black });
        _host.Frame();
        return house;
    }

    private static string InOldForm(DateTime date) => date.ToString(CultureInfo.CurrentCulture);

    private NightModeController Open() => _host.Root.Add("Night").Add(new NightModeController());
}
