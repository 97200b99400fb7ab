/*
 * Turns amounts into dollars by multiplying them with a rate looked up by currency code. Waking
 * reads the shipped table first and then hands the download to InternetChecker. A downloaded table
 * that can be read replaces the whole dictionary, while a refused address, a failed request or
 * unreadable data is logged and leaves the former rates in use.
 */
namespace Playhouse.Core;

/// <summary>
/// Knows what money is worth in US dollars: from the table that comes with the game, until a newer one arrives from
/// <see cref="AppSettings.CurrencyRates"/>.
/// </summary>
public sealed class CurrencyConverter : Component, ICurrencyConverter
{
    internal string _urlForCurrency = AppSettings.CurrencyRates;

    private Dictionary<string, decimal> _currencyRate = [];

    protected override void OnWake()
    {
        LocalLoad();
        InternetChecker.Instance?.InvokeOnConnection(StartRemoteLoad);
    }

    /// <summary>
    /// Delegates made from the same method and instance are equal, so this matches the one handed
    /// over in OnWake; a fresh lambda wouldn't.
    /// </summary>
    protected override void OnDestroy() => InternetChecker.Instance?.UnsubscribeWaitAction(StartRemoteLoad);

    /// <summary>The value itself when nobody knows the currency.</summary>
    public double GetDollarCurrency(string currencyFrom, decimal value)
    {
        // Only the argument is put in upper case, so the table's keys have to be so already. With
        // EUR at 1.1, "eur" and 10 give 11.
        if (_currencyRate.TryGetValue(currencyFrom.ToUpperInvariant(), out var rate))
            return (double)(value * rate);
        Log.Warn("[CurrencyConverter] No currency data");
        return (double)value;
    }

    private void LocalLoad()
    {
        var shipped = ShippedFile.ReadText(Path.Combine(Folders.Resources, "Currency.json")) ?? "";
        if (TolerantJson.Read<Dictionary<string, decimal>>(shipped) is { } rates)
            _currencyRate = rates;
        else
            Log.Warn("[CurrencyConverter] No local currency data");
    }

    private void StartRemoteLoad() => RemoteLoad().Forget();

    private async Task RemoteLoad()
    {
        if (_urlForCurrency == "")
        {
            Log.Warn("[CurrencyConverter] Url is empty");
            return;
        }
        if (!TrustedLocations.IsTrusted(_urlForCurrency))
        {
            Log.Warn($"[CurrencyConverter] {_urlForCurrency} is no https address");
            return;
        }
        var request = new WebRequest(_urlForCurrency);
        await request.Send();
        if (request.Error != null)
            Log.Warn(request.Error);
        else if (TolerantJson.Read<Dictionary<string, decimal>>(request.Text) is { } rates)
            _currencyRate = rates;
        else
            Log.Warn("[CurrencyConverter] Remote load null/wrong data");
    }
}
