using System.Net;
using System.Net.Sockets;

namespace Stage.Tests;

/// <summary>A web server on this machine that answers as a test wants it.</summary>
internal sealed partial class SmallServer : IDisposable
{
    private readonly HttpListener _listener;

    public SmallServer(Action<HttpListenerContext> answer)
    {
        (Address, _listener) = Listen();
        // A thread of its own, as it waits all the time.
        Task.Factory.StartNew(() => Serve(answer), TaskCreationOptions.LongRunning);
    }

    public string Address { get; }

    public void Dispose() => _listener.Close();

    private void Serve(Action<HttpListenerContext> answer)
    {
        while (_listener.IsListening)
        {
            try
            {
                var context = _listener.GetContext();
                answer(context);
                context.Response.Close();
            }
            catch (Exception error) when (error is HttpListenerException or ObjectDisposedException or InvalidOperationException)
            {
                // The test is over, or the caller hung up.
            }
        }
    }

    private static (string Address, HttpListener Listener) Listen()
    {
        while (true)
        {
            var address = $"http://127.0.0.1:{FreePort()}/";
            var listener = new HttpListener { Prefixes = { address } };
            try
            {
                listener.Start();
                return (address, listener);
            }
            catch (HttpListenerException)
            {
                // Another test has taken the port since.
            }
        }
    }

    private static int FreePort()
    {
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }
}
