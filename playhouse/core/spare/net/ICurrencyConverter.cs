namespace Playhouse.Core;

public interface ICurrencyConverter
{
    /// <param name="currencyFrom">A code like "EUR".</param>
    double GetDollarCurrency(string currencyFrom, decimal value);
}
