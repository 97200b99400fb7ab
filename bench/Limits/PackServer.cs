/*
 * Local HTTP server that hands out the files of one folder at a limited pace. The constructor
 * takes a free port, starts to listen and leaves Serve to answer one request after another.
 * Dispose closes the listener, and the exception this raises in Serve ends its loop.
 */
using System.Net;
using System.Net.Sockets;

namespace Bench.Limits;

/// <summary>Sends the files of a folder as a good line does, and tells that the internet is there.</summary>
internal sealed class PackServer : IDisposable
{
    /// <summary>Sent in each millisecond, at most.</summary>
    private const int Portion = 1 << 15;

    private readonly HttpListener _listener = new();
    private readonly string _folder;

    public PackServer(string folder)
    {
        _folder = folder;
        Address = $"http://127.0.0.1:{FreePort()}";
        _listener.Prefixes.Add($"{Address}/");
        _listener.Start();
        // Serve blocks for as long as the server lives, so it asks for a thread outside the pool.
        Task.Factory.StartNew(Serve, TaskCreationOptions.LongRunning);
    }

    public string Address { get; }

    public void Dispose() => _listener.Close();

    private void Serve()
    {
        try
        {
            while (true)
                Answer(_listener.GetContext());
        }
        catch (Exception error) when (error is HttpListenerException or ObjectDisposedException)
        {
            // It was closed.
        }
    }

    private void Answer(HttpListenerContext context)
    {
        // Only the last part of the path counts: /a/b/x reads x from the folder.
        var name = Path.GetFileName(context.Request.Url!.AbsolutePath);
        using var answer = context.Response;
        if (name == "generate_204")
        {
            answer.StatusCode = (int)HttpStatusCode.NoContent;
            return;
        }
        var pack = File.ReadAllBytes(Path.Combine(_folder, name));
        answer.ContentLength64 = pack.Length;
        // A portion is 32,768 bytes, so a file of 1 MiB goes out in 32 portions with a pause after
        // each.
        foreach (var portion in pack.Chunk(Portion))
        {
            answer.OutputStream.Write(portion);
            Thread.Sleep(1);
        }
    }

    private static int FreePort()
    {
        // Port 0 lets the system choose; the probe is disposed on return, which frees the port for
        // the listener.
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }
}
