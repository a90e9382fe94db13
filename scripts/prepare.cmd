@echo off
rem Called by play.cmd and test.cmd: brings up to date what they need.
setlocal
set "content=%~dp0..\content"
set "out=%~dp0..\artifacts"
dotnet --version 2> nul | findstr /b /l "10." > nul || (echo The .NET 10 SDK is missing: https://dotnet.microsoft.com/download& exit /b 1)
where /q npm || (echo Node.js with npm is missing: https://nodejs.org& exit /b 1)
if not exist "%out%" mkdir "%out%"
if exist "%content%\node_modules" fc /b "%content%\package-lock.json" "%out%\package-lock.json" > nul 2>&1 && goto make
echo Fetching word lists, icons and fonts
pushd "%content%" || exit /b 1
call npm ci || (popd& exit /b 1)
popd
copy /y "%content%\package-lock.json" "%out%" > nul
:make
dotnet run --project "%~dp0..\src\Content" -c Release -- "%content%" "%out%\content" || exit /b 1
