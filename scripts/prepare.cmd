@echo off
rem Called by play.cmd and test.cmd: brings up to date what they need.
setlocal
set "root=%~dp0.."
where /q dotnet || (echo The .NET 10 SDK is missing: https://dotnet.microsoft.com/download& exit /b 1)
where /q npm || (echo Node.js with npm is missing: https://nodejs.org& exit /b 1)
if not exist "%root%\content\node_modules\.package-lock.json" call npm ci --prefix "%root%\content" || exit /b 1
dotnet run --project "%root%\src\Content" -c Release -- "%root%\content" "%root%\artifacts\content"
