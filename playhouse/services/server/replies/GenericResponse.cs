namespace Playhouse.Services;

/// <summary>What every answer of the server is read into. Without an <see cref="Error"/> all went well.</summary>
public sealed class GenericResponse<T>
{
    public T? Data { get; set; }
    public ServerErrorResponse? Error { get; set; }

    /// <param name="logs">Whether members that can't be read get a line in the log.</param>
    internal static GenericResponse<T> Read(string json, bool logs) =>
        TolerantJson.Read<GenericResponse<T>>(json, TolerantJson.Settings(logs))
        // Networks that ask for a password answer every request with their own page.
        ?? new() { Error = ServerErrorResponse.Unavailable("The answer is no JSON") };

    /// <summary>Reports the error each time that it is asked.</summary>
    public bool HaveError()
    {
        if (Error == null)
            return false;
        var message = $"Description: {Error.Description}\nStatus Code: {Error.StatusCode}";
        Signals.Get<SendErrorSignal>().Dispatch(new ErrorMessage(message, typeof(T).FullName!, "", Error.Code));
        return true;
    }
}
