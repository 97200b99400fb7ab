namespace Stage;

public static class TaskExtensions
{
    /// <summary>Lets a task run by itself: an error goes to the log and ends only that task; canceling is no error.</summary>
    public static async void Forget(this Task task)
    {
        try
        {
            await task;
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception error)
        {
            Log.Error($"A task failed: {error.Message}", error);
        }
    }
}
