using System.Net;
using System.Net.Sockets;

namespace Game.Tests;

static class LocalServer
{
    /// <summary>Listens on a free port of this machine; another process may take it before us, then on the next.</summary>
    public static HttpListener Start(out string address)
    {
        while (true)
        {
            address = $"http://127.0.0.1:{FreePort()}/";
            var server = new HttpListener { Prefixes = { address } };
            try
            {
                server.Start();
                return server;
            }
            catch (HttpListenerException)
            {
            }
        }
    }

    static int FreePort()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        return ((IPEndPoint)listener.LocalEndpoint).Port;
    }
}
