namespace Stage;

/// <summary>A value that is asked for now and arrives later.</summary>
public sealed class AsyncResult<T> : AsyncOperation<AsyncResult<T>>
{
    private AsyncResult() { }

    /// <summary>The type's default until it is there, and after an error.</summary>
    public T Result { get; private set; } = default!;

    public string? Error { get; private set; }

    internal static AsyncResult<T> Of(Task<T> work)
    {
        var answer = new AsyncResult<T>();
        answer.Await(work);
        return answer;
    }

    private async void Await(Task<T> work)
    {
        try
        {
            Result = await work;
        }
        catch (Exception error)
        {
            Error = error.Message;
            Log.Warn(error.Message);
        }
        await Soon;
        Complete();
    }
}
