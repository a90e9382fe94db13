global using Engine;
global using System.Numerics;
global using static Game.WordGames;
global using varnholt.net;
global using varnholt.storage;
global using varnholt.plugins;
