/*
 * Checks the static helpers of Misc for colours, time stamps, day counts, the device's language
 * code and the system's name. The pure helpers are called directly. GetDaysString and
 * GetSystemLanguage depend on global state, so their tests first build a TestHost that supplies
 * texts or a device.
 */
namespace Playhouse.Tests.Core;

public sealed class MiscTests
{
    [Theory]
    [InlineData("FF8000")]
    [InlineData("ff8000ab")]
    public void Colors_are_read_and_written_as_six_digits(string hex)
    {
        // Hex 80 is 128, hence 128 / 255. The extra ab of the second input changes nothing here,
        // just as the alpha of 10 is missing from the text below.
        Assert.Equal(new Color(1, 128 / 255f, 0), Misc.HexToColor(hex));
        Assert.Equal("FF8000", Misc.ColorToHex(new Color32(255, 128, 0, 10)));
    }

    [Theory]
    [InlineData("ff80")]
    [InlineData("#ff8000")]
    [InlineData("orange")]
    public void What_is_no_color_is_an_error(string hex) => Assert.Throws<FormatException>(() => Misc.HexToColor(hex));

    [Fact]
    public void Time_counts_in_whole_seconds_of_the_dates_own_clock() =>
        Assert.Equal(86401, Misc.UnixTime(new DateTime(1970, 1, 2, 0, 0, 1, 999, DateTimeKind.Local)));

    [Theory]
    [InlineData(1, 40, "one <size=40>1</size>")]
    [InlineData(4, 0, "few 4")]
    [InlineData(5, 0, "many 5")]
    [InlineData(0, -1, "many 0")]
    public void Days_are_counted_in_the_forms_that_languages_have(int days, int size, string expected)
    {
        using var host = new TestHost();
        Languages.Add("en", "days_1 = one {0}\ndays_234 = few {0}\ndays_4 = many {0}");
        // 4 takes the days_234 text, while 5 and 0 take days_4. Only the positive size wraps the
        // number in a tag.
        Assert.Equal(expected, Misc.GetDaysString(days, size));
    }

    [Theory]
    [InlineData("ja-JP", "jp")]
    [InlineData("de-AT", "de")]
    [InlineData("da-DK", "en")]
    public void The_devices_language_has_a_code(string system, string expected)
    {
        using var host = new TestHost(new HostOptions { Device = new DeviceOptions { SystemLanguage = system } });
        Assert.Equal(expected, Misc.GetSystemLanguage());
    }

    [Theory]
    [InlineData("Android OS 14 / API-34", "Android OS 14")]
    [InlineData("Linux 6.1", "Linux 6.1")]
    [InlineData("Debian GNU/Linux 12 (X64)", "Debian GNU/Linux 12 (X64)")]
    [InlineData(" / 86", " / 86")]
    public void What_follows_a_slash_between_blanks_is_no_part_of_the_systems_name(string text, string name) =>
        Assert.Equal(name, Misc.BeforeSlash(text));
}
