namespace Playhouse.Core;

/// <summary>What went wrong in a service, for whoever keeps count of errors.</summary>
/// <param name="NameScript">The simple name of the class that reports.</param>
/// <param name="From">Where the error comes from; empty when there is nothing to add.</param>
/// <param name="Code">0 for none.</param>
public readonly record struct ErrorMessage(string Message, string NameScript, string From, int Code)
{
    public string GetSingleString() =>
        $"{(string.IsNullOrEmpty(From) ? "" : $"[{From}] ")}[{NameScript}] {Message}{(Code == 0 ? "" : $" Code : {Code}")}";
}
