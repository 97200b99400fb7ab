/*
 * Checks that CurrencyConverter starts with built-in rates and replaces them only with a usable
 * download. The rates' address comes from AppSettings and here points mostly to a local file.
 * Connect directs the connectivity check to a small server that answers 204, after which the tests
 * play frames until the expected effect shows.
 */
namespace Playhouse.Tests.Core;

public sealed class CurrencyConverterTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SmallServer _server = new(context => context.Response.StatusCode = 204);
    private readonly string _newer = Path.Combine(Folders.Data, "rates.json");

    public void Dispose()
    {
        _server.Dispose();
        _host.Dispose();
    }

    [Fact]
    public void The_shipped_rates_serve_until_newer_ones_arrive()
    {
        SafeFile.Write(_newer, """{"EUR": 3, "XYZ": 0.5}""");
        AppSettings.Set("currency-rates", "file://" + _newer);
        var converter = _host.Root.Add(new CurrencyConverter());
        // The built-in rate is tested as a range that excludes the newer result of 30. An unknown
        // currency gives the amount back unchanged and logs one entry.
        Assert.InRange(converter.GetDollarCurrency("eur", 10), 10.01, 20);
        Assert.Equal(10, converter.GetDollarCurrency("XYZ", 10));
        Assert.Equal("[CurrencyConverter] No currency data", Assert.Single(_host.Entries).Text);

        Connect();
        // The file's rate of 3 turns 10 into 30, and 0.5 turns 10 into 5; the case of the code
        // does not matter.
        SmallServer.PlayUntil(_host, () => converter.GetDollarCurrency("EUR", 10) == 30);
        Assert.Equal(5, converter.GetDollarCurrency("xyz", 10));
    }

    [Theory]
    [InlineData("null", "Remote load null/wrong data")]
    [InlineData("<html>", "Remote load null/wrong data")]
    [InlineData("""{"error": "Too many requests"}""", "Remote load null/wrong data")]
    [InlineData(null, "Failed to receive data")]
    [InlineData("http", "is no https address")]
    [InlineData("", "Url is empty")]
    public void Whatever_goes_wrong_the_rates_stay(string? answer, string warning)
    {
        if (answer != null)
            SafeFile.Write(_newer, answer);
        // A null answer leaves the file unwritten, so its address leads nowhere. The last two
        // cases fail on the address itself.
        AppSettings.Set("currency-rates", answer switch { "" => "", "http" => _server.Address, _ => "file://" + _newer });
        Connect();
        var converter = _host.Root.Add(new CurrencyConverter());
        SmallServer.PlayUntil(_host, () => _host.Entries.Count > 0);
        Assert.Contains(warning, Assert.Single(_host.Entries).Text);
        Assert.InRange(converter.GetDollarCurrency("EUR", 10), 10.01, 20);
    }

    [Fact]
    public void Once_gone_it_asks_for_nothing()
    {
        var converter = _host.Root.Add(new CurrencyConverter());
        converter.DestroyComponentNow();
        Connect();
        var connected = false;
        // This callback tells the test that the connection was noticed, the moment at which a
        // living converter could begin its download.
        InternetChecker.Instance!.InvokeOnConnection(() => connected = true);
        SmallServer.PlayUntil(_host, () => connected);
        Assert.Empty(_host.Entries);
    }

    private void Connect() => AppSettings.Set("connectivity-check", _server.Address);
}
