namespace Director;

/// <summary>Looks into every scene of the app, and lets small children loose on it.</summary>
internal static class Tour
{
    public static int Play(string folder)
    {
        var failed = 0;
        foreach (var scene in Scenes())
        {
            using var show = new Show(scene);
            show.Wait(2);
            show.Shot(Path.Combine(folder, scene + ".png"));
            show.Storm(500);
            failed += show.Errors.Count > 0 ? 1 : 0;
            Console.WriteLine($"{scene}: {(show.Errors.Count > 0 ? "failed" : "fine")}");
        }
        return failed == 0 ? 0 : 1;
    }

    private static string[] Scenes()
    {
        using var show = new Show();
        return [.. Show.SceneKeys];
    }
}
