namespace Stage;

/// <summary>A value that is asked for now and arrives later.</summary>
public sealed class Answer<T> : Loading<Answer<T>>
{
    private Answer() { }

    /// <summary>The type's default until it is there, and after an error.</summary>
    public T Result { get; private set; } = default!;

    public string? Error { get; private set; }

    internal static Answer<T> Of(Task<T> work)
    {
        var answer = new Answer<T>();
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
